export { AuthHelpers, authHelpers, createAuthHelper } from './auth/AuthHelpers'
export { KeycloakError, loginIdentityProvider, type Credentials } from './auth/keycloak'
export { onSessionRefused, type SessionAnswer } from './auth/session'
export {
  clearPersistedQueryClientStorage,
  queryClient,
  usePersistedQueryClient,
} from './cache/persistedQueryClient'
export type { Busters } from './cache/persister'
export { isSameId } from './cache/keys'
export {
  createQueryClient,
  defaultConfig,
  listedSoFar,
  useApiQueries,
  useApiQuery,
  useInvalidateQueryResource,
  type QueryResult,
} from './cache/queries'
export { convertObjectKeysToCamelCase, convertObjectKeysToSnakeCase } from './caseConversion'
export * from './CommonApiSdkProvider'
export { forCurrentUser, mutation, query, type CallerOptions, type QueryHook } from './endpoints'
export * from './enums/apps'
export * from './errors'
export * from './globalFeatureFlags'
export { Api, type ApiOptions } from './http/Api'
export { createCamelCaseApi, type CamelCaseApi } from './http/camelCaseApi'
export { createForm, type FilePart } from './http/files'
export type { UploadProgress } from './http/transport'
export {
  fitShape,
  ifMissing,
  orElse,
  orFalse,
  orNull,
  orZero,
  wholeList,
  type FieldShapes,
  type Shape,
} from './shape'
export type { Tools } from './tools'
export { createQueryString, filtered, search, url, type Id, type Path } from './url'
