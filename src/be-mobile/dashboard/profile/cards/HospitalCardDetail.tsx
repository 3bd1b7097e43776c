import type { BeDependent } from '@/api-sdk/be/records/family'
import { Text } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { formatAssurCardNumber } from '../../../formats/formats'
import { useOpen, useT } from '../../../typed'
import { CardPage } from './CardPage'

export function HospitalCardDetail({ dependent }: { dependent: BeDependent }) {
  const t = useT()
  const open = useOpen()
  const number = dependent.insuranceProfile?.assurCardNumber
  const help = t.rich('app:cards.assurCardHelpMessage', {
    link: <InlineLink onPress={open('Hospitalization')} />,
  })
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
