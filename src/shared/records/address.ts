export type UserAddress = {
  street: string;
  number: string;
  index: string;
  postalCode: string;
  municipality: string;
  municipalityId: string;
  streetId: string;
};
