import type { PickedPicture } from '@/platform/pickers';
import type { GenericContactType, RoadUser } from '@/shared/enums';
import type { CategoryId } from '@/shared/records/report';

import { type ContactDetails, emptyContact } from './contact';
import type { ReportLocation } from './location';

type Draft = { location?: ReportLocation; images: PickedPicture[]; description: string };

export type ReportState = Draft & {
  mainCategoryId?: CategoryId;
  subCategoryId?: CategoryId;
  subSubCategoryId?: CategoryId;
  contactType?: GenericContactType;
  /** `update`: the citizen wants to be kept informed. */
  personalDetails: ContactDetails & { rrn: string; update: boolean };
};

export type RdxReportState = Draft & {
  /** Every search result that was picked, also when another place was chosen afterwards. */
  searchTerms: string[];
  categories: RoadUser[];
  personalDetails: ContactDetails;
  replyEnabled: boolean;
};

export const emptyReport: ReportState = {
  images: [],
  description: '',
  personalDetails: { ...emptyContact, rrn: '', update: false },
};

export const emptyRdxReport: RdxReportState = {
  images: [],
  description: '',
  searchTerms: [],
  categories: [],
  personalDetails: emptyContact,
  replyEnabled: false,
};

/** Leaving the report would lose work. A category alone is quickly chosen again. */
export const hasInput = (report: Draft & { categories?: RoadUser[]; personalDetails: ContactDetails }) =>
  !!(report.location || report.description || report.images.length || report.categories?.length) ||
  Object.values(report.personalDetails).some(Boolean);

type SetState<State> = (update: (state: State) => State) => void;

const setter =
  <State, Key extends keyof State>(setState: SetState<State>, key: Key) =>
  (value: State[Key]) =>
    setState((state) => ({ ...state, [key]: value }));

const sharedActions = <State extends ReportState | RdxReportState>(setState: SetState<State>) => ({
  updateLocation: setter(setState, 'location'),
  updateDescription: setter(setState, 'description'),
  updatePersonalDetails: setter(setState, 'personalDetails'),
  addImages: (images: PickedPicture[]) =>
    setState((state) => ({ ...state, images: [...state.images, ...images] })),
  deleteImage: (index: number) =>
    setState((state) => ({ ...state, images: state.images.filter((_, at) => at !== index) })),
});

export const reportActions = (setState: SetState<ReportState>) => ({
  ...sharedActions(setState),
  setMainCategoryId: setter(setState, 'mainCategoryId'),
  setSubCategoryId: setter(setState, 'subCategoryId'),
  setSubSubCategoryId: setter(setState, 'subSubCategoryId'),
  updateContactType: setter(setState, 'contactType'),
});

export const rdxActions = (setState: SetState<RdxReportState>) => ({
  ...sharedActions(setState),
  updateCategories: setter(setState, 'categories'),
  updateReplyEnabled: setter(setState, 'replyEnabled'),
  addSearchTerm: (term: string) =>
    setState((state) => ({ ...state, searchTerms: [...state.searchTerms, term] })),
});
