type NewRequestParams = {
  themeCode?: string;
  themeName?: string;
  productId?: string;
  nisCode?: string;
  requestId?: string;
};

export type NewRequestDetailParams = {
  id?: string;
  productId?: string;
  nisCode?: string;
  selectedMunicipalityName?: string;
};

export type OpenFilesRouteParams = {
  'open-files-overview': undefined;
  'new-request': NewRequestParams;
  'new-request-detail': NewRequestDetailParams;
};
