import { convertObjectKeysToCamelCase } from '../caseConversion'
import type { Api } from './Api'

export type CamelCaseApi = Pick<
  Api,
  'apiHost' | 'get' | 'post' | 'patch' | 'del' | 'postAndSaveTokens' | 'fileDownload'
>

const camel = async <Answer>(answer: Promise<Answer>) => convertObjectKeysToCamelCase<Answer>(await answer)

/** Answers arrive with camelCase keys at every depth. Bodies and queries leave as they are given. */
export const createCamelCaseApi = (api: Api): CamelCaseApi => ({
  apiHost: api.apiHost,
  get: (path, expands) => camel(api.get(path, expands)),
  post: (path, body, options) => camel(api.post(path, body, options)),
  patch: (path, body, options) => camel(api.patch(path, body, options)),
  del: (path, body) => camel(api.del(path, body)),
  postAndSaveTokens: (path, body) => camel(api.postAndSaveTokens(path, body)),
  fileDownload: (path, options, name) => api.fileDownload(path, options, name),
})
