// Phones have no console to navigate from.
