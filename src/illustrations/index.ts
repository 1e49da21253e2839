// The pictures by name, one line each, sorted.
export { Civalto } from './logos/Civalto';
export { DeBib } from './logos/DeBib';
export { PageNotFound } from './scenes/PageNotFound';
export { Paint } from './scenes/Paint';
export { Requests } from './scenes/Requests';
export { Uit, UitLarge } from './logos/Uit';
export { UitPas } from './logos/UitPas';
export { UitPasNotFound } from './logos/UitPasNotFound';
export { UitX, UitXLarge } from './logos/UitX';
export { UnAuthorized } from './scenes/UnAuthorized';
export { Vlieg, VliegLarge } from './logos/Vlieg';
export { Wallet } from './scenes/Wallet';
export { Work } from './scenes/Work';
export { YourData } from './scenes/YourData';
