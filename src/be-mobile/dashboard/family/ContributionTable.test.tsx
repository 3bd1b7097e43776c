import { render, screen } from '@testing-library/react-native'
import { startTexts } from '@/foundation/texts'
import { ContributionTable } from './ContributionTable'
import { family } from './feature'

test('without a price for everybody, there is neither a price of nothing nor a total', async () => {
  await startTexts('en-BE', [family.texts!])
  render(
    <ContributionTable
      dependents={[
        { name: 'Wout', contributionInCents: 1700, isCurrentUser: true },
        { name: 'Els', contributionInCents: undefined, isCurrentUser: false },
      ]}
    />,
  )
  expect(screen.getByText('Els')).toBeOnTheScreen()
  expect(screen.getAllByText(/per month/)).toHaveLength(1)
})
