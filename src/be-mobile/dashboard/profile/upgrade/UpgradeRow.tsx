/*
 * Offers the wider family cover as a row that opens the upgrade screen. The checks run from the
 * member to the contract, and the first that fails hides the row. Its hooks come before the early
 * returns, as React needs the same hooks on each render.
 */
import { useContractInfoQuery } from '@/api-sdk/be/cover'
import { ListItem } from '@/design-system'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useMayExtendCover } from '../../../member/useMayExtendCover'
import { useOpen, useT } from '../../../typed'
import { useFamily } from '../useFamily'

/** Shows when the contract has a wider cover, and the member somebody to give it to. */
export function UpgradeRow() {
  const t = useT()
  const open = useOpen()
  const { dependents } = useFamily()
  const contract = useContractInfoQuery({})
  const mayExtendCover = useMayExtendCover()
  // The list holds the member too, so one entry means nobody else to cover. This check comes
  // before the contract's, so that a failed contract query shows nothing to those who couldn't
  // upgrade anyway.
  if (!mayExtendCover || dependents.length < 2) return null
  // Without data, a first fetch that is still running shows nothing, while one that has ended
  // hands the query to the pending section.
  if (!contract.data) return contract.isFetched ? <PendingSection queries={[contract]} /> : null
  if (!contract.data.additionalCoverageModules.length) return null
  return (
    <ListItem
      title={t('app:profile.upgradeFamily.title')}
      subtitle={t('app:profile.upgradeFamily.subtitle')}
      decorProps={{ type: 'icon', visual: 'HeartAdd', variant: 'yellow-to-orange', size: 'size32' }}
      onPress={open('UpgradeFamilyCoverage')}
    />
  )
}
