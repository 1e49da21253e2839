export { AddedBanner } from './AddedBanner';
export { DescriptionSection, EventTypeAgeGroupSection, OrganizerSection, UitPasSection } from './blocks';
export { BookingAvailabilitySection } from './BookingAvailabilitySection';
export { AgeSection, LocationSection, MomentsSection, PriceInfoSection, TypesSection } from './facts';
export { HeaderSection } from './HeaderSection';
export { detailId } from './parts';
