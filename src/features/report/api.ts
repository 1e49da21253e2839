import type { FetchArgs, FetchBaseQueryError } from '@reduxjs/toolkit/query';
import * as v from 'valibot';

import { fileForUpload } from '@/platform/files';
import type { MapPoint } from '@/platform/map';
import type { PickedPicture } from '@/platform/pickers';
import { uploadTimeout } from '@/platform/timeout';
import { useFlow } from '@/routes/flow';
import type { RdxTheme, ReportCategory } from '@/shared/records/report';
import { lenient, listOf, optionalText } from '@/shared/responseSchema';
import { apiSlice } from '@/store';

import { ReportLogger } from './logger';
import { type RdxUpload, rdxFields, reportFields, type ReportUpload, type TextPart } from './uploads';

const id = v.union([v.string(), v.number()]);
const texts = lenient(listOf(v.string()));

export const categorySchema: v.GenericSchema<ReportCategory> = v.object({
  id,
  name: v.string(),
  type: optionalText,
  fallback: optionalText,
  subCategories: lenient(listOf(v.lazy(() => categorySchema))),
});

const configuration = v.object({
  categories: listOf(categorySchema),
  /** The kinds of contact that the tenant accepts: values of `GenericContactType`. */
  contactType: texts,
  allowAnonymous: lenient(v.boolean()),
  /** Values of `ContactProperties`. "rrn" also adds its field, and "update" only adds a checkbox. */
  requiredContactProperties: texts,
  requiredRootProperties: texts,
  attachment: lenient(v.object({ maxNumberOfFiles: lenient(v.number()) })),
});

export type ReportConfiguration = v.InferOutput<typeof configuration>;

export const questionSchema = v.object({
  id: lenient(id),
  title: v.string(),
  text: optionalText,
  featured: lenient(v.boolean()),
});
const theme = v.object({ id: lenient(id), title: v.string(), questions: listOf(questionSchema) });

/** Posts the text parts and then the photos as multipart form data. */
async function upload<Result>(
  send: (request: FetchArgs) => Result,
  url: string,
  fields: TextPart[],
  images: PickedPicture[] = [],
): Promise<Awaited<Result> | { error: FetchBaseQueryError }> {
  const body = new FormData();
  for (const [name, value] of fields) body.append(name, value);
  try {
    for (const { uri } of images) body.append('images[]', await fileForUpload(uri));
  } catch (error) {
    ReportLogger.error(error);
    return { error: { status: 'CUSTOM_ERROR', error: 'A photo could not be read' } };
  }
  const timeout = uploadTimeout(images.reduce((bytes, { fileSize }) => bytes + fileSize, 0));
  // Read as text: a report that arrived must not count as failed because the response isn't JSON.
  return await send({ url, method: 'POST', body, timeout, responseHandler: 'text' });
}

export const reportApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getReportConfiguration: build.query<ReportConfiguration, void>({
      query: () => '/v2/report/configuration',
      responseSchema: configuration,
      extraOptions: { isStored: false },
    }),
    createReport: build.mutation<unknown, ReportUpload>({
      queryFn: (report, _api, _options, send) =>
        upload(send, '/v2/report', reportFields(report), report.images),
    }),
    getRdxThemes: build.query<RdxTheme[], void>({
      query: () => '/rdx/themes',
      responseSchema: listOf(theme),
    }),
    getIsRdxRoad: build.query<boolean, MapPoint>({
      query: (params) => ({ url: '/rdx/is-nearby-road', params }),
      rawResponseSchema: v.object({ result: v.boolean() }),
      transformResponse: ({ result }: { result: boolean }) => result,
      keepUnusedDataFor: 60,
    }),
    createRdxReport: build.mutation<unknown, RdxUpload>({
      queryFn: (report, _api, _options, send) => upload(send, '/rdx', rdxFields(report), report.images),
    }),
  }),
});

export const { useGetReportConfigurationQuery, useGetRdxThemesQuery, useLazyGetIsRdxRoadQuery } = reportApi;

// With the key of its flow, every step knows that its report is being sent, but no step of the next report does.
export const useCreateReport = () =>
  reportApi.useCreateReportMutation({ fixedCacheKey: `report ${useFlow().key}` });
export const useCreateRdxReport = () =>
  reportApi.useCreateRdxReportMutation({ fixedCacheKey: `rdxReport ${useFlow().key}` });
