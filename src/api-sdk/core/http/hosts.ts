/** The insurer's host, which some settings name with its API. "/ping", "/services" and "/admin" lie beside the API. */
export const hostOf = (setting: string) => setting.replace(/(\/api)?\/?$/, '')

/** Where all that the API answers lies. */
export const apiRootOf = (setting: string) => `${hostOf(setting)}/api`
