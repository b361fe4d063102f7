// What the sanitizers shall not blame us for: the software renderer, whatever its files are called, forgets some of its own memory.
extern "C" const char* __lsan_default_suppressions() { return "leak:swrast_dri.so\nleak:libgallium\nleak:libEGL_mesa"; }

// The leak checker guesses where loaded libraries keep their threads' data, and now and then dies of a wrong guess.
// Memory that is free stays ours: giving it back every few seconds, and asking for it again, took a sixth of all time.
extern "C" const char* __asan_default_options() { return "intercept_tls_get_addr=0:allocator_release_to_os_interval_ms=-1"; }
