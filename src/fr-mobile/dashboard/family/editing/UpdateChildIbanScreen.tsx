import type { FrScreen } from '../../../typed'
import { SettlementIbanPage } from './SettlementIbanPage'
import { WithEditablePerson } from './WithEditablePerson'

export default function UpdateChildIbanScreen({ route }: FrScreen<'UpdateChildIban'>) {
  return (
    <WithEditablePerson insuranceProfileId={route.params.insuranceProfileId}>
      {(known) => <SettlementIbanPage {...known} />}
    </WithEditablePerson>
  )
}
