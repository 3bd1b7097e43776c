import type { ReactNode } from 'react'
import { Box, HStack, Text, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useT } from '../../typed'

const TEXTS = 'app:profile.addDependent.contributionTable'

interface Row {
  name: string
  /** Nothing while the contract names no price for this person. */
  contributionInCents: number | undefined
  isCurrentUser: boolean
}

export function ContributionTable({ dependents }: { dependents: Row[] }) {
  const t = useT()
  const contributions = dependents.flatMap((row) => row.contributionInCents ?? [])
  return (
    <VStack gap="$px8">
      <Text weight="medium">{t(`${TEXTS}.title`)}</Text>
      {dependents.map(({ name, contributionInCents, isCurrentUser }, index) => (
        <Line key={index} cents={contributionInCents}>
          {name}
          {isCurrentUser && <Text size="size14" color="grey600">{` (${t(`${TEXTS}.you`)})`}</Text>}
        </Line>
      ))}
      {contributions.length === dependents.length && (
        <>
          <Box sx={{ height: 1, backgroundColor: 'grey100' }} />
          <Line isTotal cents={contributions.reduce((sum, cents) => sum + cents, 0)}>
            {t(`${TEXTS}.total`)}
          </Line>
        </>
      )}
    </VStack>
  )
}

interface LineProps {
  cents: number | undefined
  isTotal?: boolean
  children: ReactNode
}

function Line({ cents, isTotal, children }: LineProps) {
  const t = useT()
  const look = isTotal ? ({ size: 'size16', weight: 'medium' } as const) : ({ size: 'size14' } as const)
  return (
    <HStack gap="$px16" testID={isTotal ? 'contribution_total' : undefined}>
      <Text {...look} sx={{ flex: 1 }}>
        {children}
      </Text>
      <Text {...look}>
        {cents === undefined
          ? t(`${TEXTS}.askForPrice`)
          : t(`${TEXTS}.monthlyContribution`, { contribution: formatCentsAmountWithCurrency(cents) })}
      </Text>
    </HStack>
  )
}
