// The software renderer leaks some memory. Its library's name differs between systems. SDL 3 loses some, too.
extern "C" const char* __lsan_default_suppressions() { return "leak:swrast_dri.so\nleak:libgallium\nleak:libEGL_mesa\nleak:libSDL3"; }

// The leak checker guesses where libraries keep their thread-local storage, and sometimes crashes after a wrong guess.
// Free memory isn't returned to the system: returning it every few seconds, and asking for it again, took a sixth of all time.
// Unless asked, GCC 12 overlooks a lambda that outlives what it has captured by reference.
extern "C" const char* __asan_default_options() {
    return "intercept_tls_get_addr=0:allocator_release_to_os_interval_ms=-1:detect_stack_use_after_return=1";
}
