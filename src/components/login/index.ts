export { LoginProvider, useLoginContext } from './LoginProvider';
