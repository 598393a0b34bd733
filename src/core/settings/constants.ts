/*
 * Puts together the server's addresses and the app's fixed numbers and names once, when the module
 * loads. The addresses come from `getEnvConfig`, which has already cut trailing slashes, so each
 * path here starts with its own.
 */
import { getEnvConfig, settings } from "./environment";

const { baseUrl, restUrl } = getEnvConfig();

export const GRAPHQL_URL = `${baseUrl}/graphql`;

/**
 * Spread into `Constants` as well, so a limit changed here changes in both places.
 */
export const PROFILE_CONSTANTS = { MIN_AGE: 18, MIN_HEIGHT: 130, MAX_HEIGHT: 220 } as const;

/**
 * `as const` makes the fields read-only for the type checker; nothing freezes the object at run
 * time.
 */
export const Constants = {
  ...PROFILE_CONSTANTS,
  API_URL: {
    UPLOAD_PROFILE_IMAGE: `${restUrl}/upload_files/profile_image`,
    UPLOAD_SCREENING_IMAGE: `${restUrl}/upload_files/screening_image`,
    SUBMIT_IDENTIFICATION_IMAGE: `${restUrl}/upload_files/identification_image`,
    SUBMIT_JOB_CERTIFICATION_IMAGE: `${restUrl}/upload_files/job_certification_image`,
    UPLOAD_INCOME_CERTIFICATION_IMAGE_FOR_STORAGE: `${restUrl}/upload_files/income_certification_image_for_storage`,
    SUBMIT_INCOME_CERTIFICATION_IMAGE: `${restUrl}/upload_files/income_certification_image`,
    UPLOAD_JOB_CERTIFICATION_IMAGE_FOR_STORAGE: `${restUrl}/upload_files/job_certification_image_for_storage`,
    UPLOAD_CELEBRITY_CERTIFICATION_IMAGE_FOR_STORAGE: `${restUrl}/upload_files/celebrity_certification_image_for_storage`,
    UPLOAD_IMAGE_MESSAGE: `${restUrl}/messages/image_message`,
  },
  POLLING_INTERVAL_MS: 10_000,
  VIDEO_CALL_DURATION_MINUTES: 30,
  VIDEO_CALL_SCHEDULE_DURATION_MINUTES: 30,
  APP_NAME: "ヴェルモリア",
  APP_STORE_ID: settings.appStoreId,
  APP_STORE_ID_STAGING: settings.appStoreIdStaging,
} as const;
