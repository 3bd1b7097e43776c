/** The whole signing address travels as one segment of the path. */
export const signingPageUri = (webHost: string, signUrl: string, language: string) =>
  `${webHost}/document-signing/${encodeURIComponent(signUrl)}?language=${language}`

/** How the signing has ended, when the address is one of our own site's two ends. */
export const signingOutcome = (address: string, siteHosts: string[]) =>
  (['success', 'canceled'] as const).find((end) =>
    siteHosts.some((host) => address.startsWith(`${host}/signing/${end}`)),
  )
