import { withMedicalChat } from './sectionEntries'

const CARE_TO_COME = 'un-soin-a-venir'

test.each([
  [[CARE_TO_COME, 'a'], 1],
  [['a', 'b', 'c', 'd', CARE_TO_COME, 'e'], 5],
  [['a', 'b', 'c', 'd', 'e'], 3],
  [['a'], 1],
  [[], 0],
])('among %j the doctor stands at %i', (slugs, position) => {
  const entries = withMedicalChat(
    slugs.map((slug) => ({ slug, title: slug })),
    'Doctor',
  )
  expect(entries.map(({ title }) => title)).toEqual(slugs.toSpliced(position, 0, 'Doctor'))
})
