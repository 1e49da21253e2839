export type AddressRouteParams = {
  address: { confirm?: boolean };
  'overview-address': undefined;
  'change-address': undefined;
};
