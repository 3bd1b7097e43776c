import { waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { OutOfPocketReason } from '@/api-sdk/fr/enums/careEvents'
import { withoutLoops } from '@/platform/contentService'
import { rememberScreen } from '@/shared/common-mobile/navigation/screenHistory'
import { useAudienceTagsQuery, useHelpArticle, useHelpArticles, useHelpSection } from './queries'
import { readPictureAddress } from './rich-text/RichTextImage'
import { toRichNodes } from './rich-text/toRichNodes'
import { fieldsOf, isHelpContentAllowedForAudience } from './rules'
import { getLastVisitedScreens, getOrigin } from './visitedScreens'

const server = withLocalServer()
const [QUOTE, OPTAM] = ['devis-et-brss', 'medecins-conventionnes-optam-et-hors-optam']
const slugsOf = (records: { slug: string }[] = []) => records.map(({ slug }) => slug)

test('articles that name each other, or one that is gone, can be saved and read', async () => {
  const { result, sdk } = renderApiHook(server, () => ({
    ...useHelpArticle(QUOTE, 'en'),
    ...useHelpArticles([OPTAM, 'gone', QUOTE], 'en', true),
    ...useHelpSection('out_of_pocket', 'fr'),
  }))
  await waitFor(() => expect(sdk.queryClient.isFetching()).toBe(0), { timeout: 20_000 })
  await waitFor(() => expect(result.current.helpSection).toBeDefined())
  const { helpArticle, helpArticles, helpSection } = result.current

  expect(() => JSON.stringify(result.current)).not.toThrow()
  const related = fieldsOf(helpArticle?.relatedArticles)
  expect(slugsOf(related)).toEqual([OPTAM])
  expect(slugsOf(fieldsOf(related[0]?.relatedArticles))).not.toContain(QUOTE)
  expect(slugsOf(helpArticles)).toEqual([OPTAM, QUOTE])
  const explained = fieldsOf(helpSection?.childSections).filter(({ articles }) => fieldsOf(articles).length)
  expect(slugsOf(explained)).toEqual(Object.values(OutOfPocketReason))
})

test('thirty entries that all link to each other stay small', () => {
  const all: object[] = []
  for (let id = 0; id < 30; id++) all.push({ sys: { id }, fields: { related: all } })
  expect(JSON.stringify(withoutLoops([all[0]], 2)).length).toBeLessThan(200_000)
})

test('without a member or a slug nothing is asked and nothing loads', () => {
  const { result, sdk } = renderApiHook(server, () => ({ ...useAudienceTagsQuery(), ...useHelpSection('') }))
  expect(result.current).toMatchObject({ isLoadingAudienceTags: false, query: { isLoading: false } })
  expect(sdk.queryClient.isFetching()).toBe(0)
})

test('audience tags keep their names', async () => {
  server.fault({ path: '/users/101/audience_tags', body: { has_children: true } })
  const { result } = renderApiHook(server, useAudienceTagsQuery, { as: 101 })
  await waitFor(() => expect(result.current.userAudienceTags).toEqual({ has_children: true }))
})

test.each([
  [{}, undefined, true],
  [{ a: 1 }, { a: 'yes' }, true],
  [{ a: 1 }, { a: false, b: true }, false],
  [{ a: 1 }, undefined, false],
  [{ a: 0 }, { a: true }, false],
  [{ a: true }, { a: true }, false],
])('audience %j, tags %j: %s', (audience, userAudienceTags, expected) => {
  expect(isHelpContentAllowedForAudience({ audience }, { userAudienceTags })).toBe(expected)
})

test('the history names guarantees by their code, and an article is not its own origin', () => {
  const guarantee = { name: 'HealthGuaranteeDetailV2', params: { healthGuarantee: { shortCode: 'CROWN' } } }
  const article = (slug: string) => ({ name: 'HelpArticleV2', params: { slug } })
  const visits = [{ name: 'Old' }, ...Array(7).fill({ name: 'Tab' }), guarantee, article('a'), article('b')]
  for (const visit of visits) rememberScreen(visit)

  expect(getLastVisitedScreens()).toEqual(['HelpArticleV2', 'HealthGuaranteeDetailV2__CROWN', 'Tab'])
  expect(getOrigin('HelpArticleV2', 'b')).toEqual({ origin_name: 'HelpArticleV2', origin_content: 'a' })
  expect(getOrigin('HelpArticleV2', 'c').origin_content).toBe('b')
})

test('a broken document keeps its words', () => {
  const text = (value: unknown, marks?: unknown) => ({ nodeType: 'text', value, marks })
  const endless = { nodeType: 'unknown', content: [] as object[] }
  endless.content.push(endless)
  const content = [
    null,
    endless,
    text('both', [{ type: 'bold' }, null, { type: 'constructor' }, { type: 'underline' }]),
    text({ not: 'words' }, 'bold'),
    { nodeType: 'hyperlink', data: null, content: [text('no address')] },
    { nodeType: 'asset-hyperlink', data: { target: {} }, content: [text('no file')] },
    { nodeType: 'embedded-asset-block' },
    { nodeType: 'unordered-list', content: 'none' },
  ]
  expect(toRichNodes({ content }, () => null)).toEqual([
    { type: 'highlight', children: [{ type: 'strong', children: ['both'] }] },
    '',
    'no address',
    'no file',
    { type: 'list', ordered: false, items: [] },
  ])
})

test('a link to a file of the editors opens it', () => {
  const target = { sys: {}, fields: { file: { url: '//files.test/form.pdf' } } }
  const link = {
    nodeType: 'asset-hyperlink',
    data: { target },
    content: [{ nodeType: 'text', value: 'the form' }],
  }
  const url = expect.stringMatching(/^https?:\/\/files\.test\/form\.pdf$/)
  expect(toRichNodes(link, () => null)).toEqual([{ type: 'link', url, children: ['the form'] }])
})

test.each([
  [
    'https://a.test:8443/p.png?width=320px&height=180#x',
    'https://a.test:8443/p.png',
    { width: 320, height: 180 },
  ],
  ['https://a.test/p.png?width=320', 'https://a.test/p.png', undefined],
  ['not an address', 'not an address', undefined],
])('the picture at %s', (src, uri, size) => {
  expect(readPictureAddress(src)).toEqual({ uri, size })
})
