import { Heading, ListHeader, ListItemPlaceholder, VStack } from '@/design-system'
import { useT } from '../../../typed'
import { labelToKey } from '../../../policy/careLabels'
import { OutOfPocketExplanationText, type ExplanationProps } from './explanations'
import { OutOfPocketGuarantee } from './OutOfPocketGuarantee'
import { guaranteesOf } from './outOfPocketRules'
import type { useClaimedGuarantees } from './useClaimedGuarantees'

interface Props extends ExplanationProps {
  table: ReturnType<typeof useClaimedGuarantees>
}

export function OutOfPocketDetail({ table, ...explained }: Props) {
  const { outOfPocket } = explained
  const t = useT()
  const guarantees = guaranteesOf(outOfPocket, table.guarantees)
  return (
    <VStack gap="$px12">
      <Heading variant="xs" aria-level={2} marginBottom={0}>
        {t.fromServer(`app:careEventDisplay.${labelToKey(outOfPocket.label)}`) ?? outOfPocket.label}
      </Heading>
      <OutOfPocketExplanationText {...explained} isEarlier={table.isEarlier} />
      {guarantees.length > 0 ? (
        <ListHeader title={t('app:outOfPocketDetail.coverage.title')} />
      ) : (
        table.isLoading && <ListItemPlaceholder />
      )}
      {guarantees.map((guarantee) => (
        <OutOfPocketGuarantee key={guarantee.name} healthGuarantee={guarantee} />
      ))}
    </VStack>
  )
}
