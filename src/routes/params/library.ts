export type LibraryRouteParams = {
  'library-overview': { selectedAccountId?: number };
  'library-memberships': undefined;
  'full-library-list': { title?: string; location?: string };
  'library-not-connected': {
    targetRoute?: 'library-overview' | 'library-memberships';
    oauth_token?: string;
    oauth_verifier?: string;
  };
};
