// What the sanitizers shall not blame us for: the software renderer forgets some of its own memory.
extern "C" const char* __lsan_default_suppressions() { return "leak:swrast_dri.so"; }
