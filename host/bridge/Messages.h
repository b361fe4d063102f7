#pragma once
#include <map>
#include <string>

// Messages by name between the app and its activity. Their parameters travel as a JSON object.
namespace messages {
using Parameters = std::map<std::string, std::string>;
bool send(const std::string& name, const Parameters& = {});   // whether the activity took it
Parameters read(const std::string& json);                     // none when that is no object
}
