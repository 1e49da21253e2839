export { Civalto } from './Civalto';
export { JOBRA } from './JOBRA';
export { Uit, UitLarge } from './Uit';
export { UitPas, UitPasDark, UitPasSmall } from './UitPas';
export { UitPasNotFound } from './UitPasNotFound';
export { UitX, UitXLarge } from './UitX';
export { Vlieg, VliegLarge } from './Vlieg';
