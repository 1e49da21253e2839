export { HeaderLink, SheetHeader, useBackLink } from './SheetHeader';
