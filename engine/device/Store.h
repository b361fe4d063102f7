#pragma once
#include <string>

// Small things that outlive the process: settings and progress. What is written survives a kill.
// Reading costs nothing; a value can be read back as any type that it fits.
namespace store {
void open(const std::string& file);                  // by default "store.db" in the writable folder
int get(const std::string& key, int otherwise);
float get(const std::string& key, float otherwise);
bool get(const std::string& key, bool otherwise);
std::string get(const std::string& key, const char* otherwise);
std::string get(const std::string& key, const std::string& otherwise);
void set(const std::string& key, int);
void set(const std::string& key, float);
void set(const std::string& key, bool);
void set(const std::string& key, const char*);
void set(const std::string& key, const std::string&);
void remove(const std::string& key);
bool has(const std::string& key);
void flush();                                        // all is on the disk when it returns, even if the power fails
}
