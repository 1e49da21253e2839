import { ProfileHeader } from './ProfileHeader';

const texts = {
  loginLabel: 'Aanmelden',
  accessibilityLabelLogin: 'Aanmelden',
  logoutLabel: 'Afmelden',
  accessibilityLabelLogout: 'Afmelden',
  accessibilityLabelProfile: 'Profiel',
};

export default [
  { title: 'Niet aangemeld', render: () => <ProfileHeader {...texts} /> },
  {
    title: 'Aangemeld, zonder foto',
    render: () => <ProfileHeader {...texts} isLoggedIn firstName="Anna" lastName="Vermeulen" initials="av" />,
  },
  {
    title: 'Aangemeld, met foto en een lange naam',
    render: () => (
      <ProfileHeader
        {...texts}
        isLoggedIn
        firstName="Maria Magdalena"
        lastName="Van den Broucke-Vanderstraeten"
        profilePhoto={{ uri: photo }}
      />
    ),
  },
];

const photo =
  'data:image/svg+xml,' +
  encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 10 10"><path fill="#cfd5dd" d="M0 0h10v10H0z"/><path fill="#687483" d="M5 2a2 2 0 1 0 0 4 2 2 0 1 0 0-4M1 10q4-6 8 0"/></svg>',
  );
