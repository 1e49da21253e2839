export { CheckboxFilter, RadioFilter } from './choiceFilters';
export { FilterButton } from './FilterButton';
export { FilterSection } from './FilterSection';
export { FilterSheet } from './FilterSheet';
export { checkboxOptions, type FilterOption, radioOptions } from './options';
export { PeriodFilter } from './PeriodFilter';
export { SearchBar } from './SearchBar';
export { EditorBody } from './EditorBody';
