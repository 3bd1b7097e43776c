import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { loadFlashList, Screen } from '@/design-system'
import { startTexts } from '@/foundation/texts'
import type { JournalRow } from '@/shared/common-mobile/journal/sections'
import { insuranceTab } from './feature'
import { SegmentList } from './SegmentList'

const listOf = (draw: JournalRow['render']) => (
  <SafeAreaProvider>
    <Screen.Container>
      <SegmentList
        name="careEvents"
        segment={{ rows: [{ type: 'claim', key: 1, render: draw }], state: 'ready', refetch: async () => {} }}
        header={<Text>The tabs</Text>}
        open={() => () => {}}
        refreshing={false}
        onRefresh={() => {}}
      />
    </Screen.Container>
  </SafeAreaProvider>
)

test('a row that can’t be drawn leaves the header, and the list comes back with the next rows', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  await Promise.all([startTexts('fr-FR', [insuranceTab.texts!]), loadFlashList()])
  render(
    listOf(() => {
      throw new Error('A bad row')
    }),
  )
  expect(await screen.findByText('Vos soins ne s’affichent pas')).toBeVisible()
  expect(screen.getByText('The tabs')).toBeVisible()

  screen.rerender(listOf(() => <Text>A claim</Text>))
  expect(await screen.findByText('A claim')).toBeVisible()
})
