import type { FrT } from '../../../typed'
import { withoutHiddenChats } from './offeredTopics'
import { getItemsForTriage } from './topics'

const items = getItemsForTriage(((key: string) => key) as FrT)

test('the flag takes away chats only, and a broken one takes nothing', () => {
  const left = withoutHiddenChats(items, ['general_medicine', 'nutrition', 'prescription'])
  expect(items.filter((item) => !left.includes(item)).map(({ key }) => key)).toEqual([
    'general_medicine',
    'nutrition',
  ])
  expect(left.filter((item) => !items.includes(item))).toMatchObject([{ modalities: ['video'] }])
  expect(withoutHiddenChats(items, 'nutrition')).toEqual(items)
})
