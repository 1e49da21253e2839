// The pictures by name, one line each, sorted.
