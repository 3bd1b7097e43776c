// The eye test. The phone recognises no speech: the server listens to each answer.
import { createForm, query, url, useCamelCaseApi } from '../core'
import { useMemo } from 'react'

export type Eye = 'left' | 'right'

/** What was shown while the member spoke. Fields that are absent or 0 aren't sent. */
export interface TestAttempt {
  eye?: Eye
  /** From 1. */
  attemptCount?: number
  /** Of the letters: attempts already made at this size. */
  sizeAttemptCount?: number
  /** 1 is the largest. */
  size?: number
  /** The same for both eyes of one test. */
  testCorrelationId?: string
}

export interface Validation {
  passed: boolean
  /** What the server has understood: of the letters only. */
  transcriptNormalized?: string | null
  /** From 0 to 1. */
  transcriptConfidence?: number | null
}

const attemptFields = (attempt: TestAttempt) => ({
  eye: attempt.eye,
  attempt_number: attempt.attemptCount || undefined,
  size_attempt_number: attempt.sizeAttemptCount || undefined,
  size: attempt.size || undefined,
  test_correlation_id: attempt.testCorrelationId || undefined,
})

/** Where the turning E points. */
export const AcuityOptotypeDirectionEnum = { Up: 'Up', Down: 'Down', Left: 'Left', Right: 'Right' } as const
export type AcuityOptotypeDirectionEnum =
  (typeof AcuityOptotypeDirectionEnum)[keyof typeof AcuityOptotypeDirectionEnum]

const recording = (uri: string) => ({
  filePostDataName: 'file',
  fileUri: uri,
  fileName: 'audio.wav',
  mimeType: 'audio/wav',
})

/** Each sends one recording. Whoever made it deletes it afterwards. */
export function useSpeechRecognition() {
  const api = useCamelCaseApi()
  return useMemo(
    () => ({
      /** "Ready", said at the right distance. */
      validateDistanceConfirmationAudio: async (uri: string) =>
        (await api.post(
          '/eyecare/visual-acuity/confirm-distance',
          await createForm([recording(uri)]),
        )) as Validation,
      validateSnellenTestAudio: async (
        uri: string,
        { letters, ...attempt }: TestAttempt & { letters: string },
      ) =>
        (await api.post(
          '/eyecare/visual-acuity/validate',
          await createForm([recording(uri), attemptFields(attempt), { letter_optotypes: letters }]),
        )) as Validation,
      validateRotatingTestAudio: async (
        uri: string,
        { direction, ...attempt }: TestAttempt & { direction: AcuityOptotypeDirectionEnum },
      ) =>
        (await api.post(
          '/eyecare/v2/visual-acuity/validate',
          await createForm([
            recording(uri),
            attemptFields(attempt),
            { e_direction: direction.toLowerCase() },
          ]),
        )) as Validation,
    }),
    [api],
  )
}

/** Rows of letters to read, each for one attempt. */
export interface SnellenTest {
  sizes: { size: number; rows: string[] }[]
}

export const ACUITY_SNELLEN_TEST_QUERY_KEY = 'acuitySnellenTest'
export const useAcuitySnellenTestQuery = query(() => ({
  key: [ACUITY_SNELLEN_TEST_QUERY_KEY],
  get: url<SnellenTest>`/eyecare/visual-acuity/test`,
  shape: { sizes: [{ size: 'number', rows: ['string'] }] },
}))

export const ACUITY_TUTORIAL_VIDEO_QUERY_KEY = 'acuityTutorialVideo'
export const useAcuityTutorialVideoQuery = query((id: string) => ({
  key: [ACUITY_TUTORIAL_VIDEO_QUERY_KEY, id],
  get: url<{ url: string }>`/eyecare/acuity_tutorial_video/${id}`,
  shape: { url: 'string' },
}))
