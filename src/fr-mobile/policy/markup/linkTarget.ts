/** The screen that an address of the insurer's site stands for. `site` is that site's own address. */
export function linkTarget(address: string, site: string) {
  const domain = site.replace(/^\w+:\/\/(www\.)?/, '')
  if (address.includes(`${domain}/map`)) {
    return { name: 'KivoMap', params: { tag: /tag=(.*)#/.exec(address)?.[1] } } as const
  }
  const slug = /#help\/a_(.+)/.exec(address)?.[1]
  return slug ? ({ name: 'HelpArticleV2', params: { slug } } as const) : undefined
}
