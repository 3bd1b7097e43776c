import type { BeDependent } from '@/api-sdk/be/records/family'
import { Text } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { formatAssurCardNumber } from '../../../formats/formats'
import { useMayActFor } from '../../../member/forWhom'
import { useOpen, useT } from '../../../typed'
import { CardPage } from './CardPage'

export function HospitalCardDetail({ dependent }: { dependent: BeDependent }) {
  const t = useT()
  const open = useOpen()
  const number = dependent.insuranceProfile?.assurCardNumber
  const mayDeclare = useMayActFor()(({ id }) => id === dependent.id)
  const link = <InlineLink onPress={open('Hospitalization')} />
  const help = t.rich('app:cards.assurCardHelpMessage', mayDeclare ? { link } : undefined)
  return (
    <CardPage network="hospital" dependent={dependent} help={help}>
      {number ? (
        <Text size="size24" weight="bold" selectable>
          {formatAssurCardNumber(number)}
        </Text>
      ) : null}
    </CardPage>
  )
}
