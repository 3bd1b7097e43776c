import { articlesOn, subjectsAbout } from './subjects'

test.each([
  ['eyewear', true, 'style size prescription lenses coverage wrongForMe support'],
  ['eyewear', false, 'prescription coverage support'],
  [
    'contactLenses',
    false,
    'contactLensesPrescription contactLensesCoverage contactLensesOrderQuestion support',
  ],
] as const)('a question on %s, with an optician: %s', (context, hasOptician, keys) => {
  expect(
    subjectsAbout(context, hasOptician)
      .map(({ key }) => key)
      .join(' '),
  ).toBe(keys)
})

test('a subject offers what the member may read, in the order of the sections', () => {
  const article = (slug: string, audience?: object) => ({
    fields: { slug, title: slug, audience: { ...audience } },
  })
  const section = (...articles: ReturnType<typeof article>[]) => ({ slug: 's', title: 's', articles })
  const sections = [
    section(article('b'), article('other'), article('retired', { retired: 1 }), article('a')),
    undefined,
    section(article('c')),
  ]
  const offered = (slugs?: string[], tags = {}) =>
    articlesOn({ slugs }, sections, tags).map(({ slug }) => slug)
  expect(offered(['a', 'c', 'retired', 'b'])).toEqual(['b', 'a', 'c'])
  expect(offered(['retired'], { retired: true })).toEqual(['retired'])
  expect(offered()).toEqual([])
})
