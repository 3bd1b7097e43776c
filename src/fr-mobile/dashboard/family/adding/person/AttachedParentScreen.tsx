import { Button, Checkbox, Text } from '@/design-system'
import { formatString, SSN_FORMAT } from '../../../../identity/masks'
import { useTmpBeneficiary, useTmpBeneficiaryUpdate } from '../../../../store/tmpBeneficiary'
import { useT, type FrScreen } from '../../../../typed'
import { AddBeneficiaryWrapper } from '../AddBeneficiaryWrapper'
import { useCoveredFamily } from '../useFamily'

const TEXTS = 'onboarding:addBeneficiaryAttachedParentScreen'

export default function AttachedParentScreen({ navigation }: FrScreen<'AddBeneficiaryAttachedParent'>) {
  const t = useT()
  const { firstName = '', referentSsns } = useTmpBeneficiary()
  const update = useTmpBeneficiaryUpdate()
  const family = useCoveredFamily()
  const parents = family.flatMap(({ type, ssn, firstName: name }) =>
    type !== 'child' && ssn ? { ssn, name } : [],
  )
  const ticked = referentSsns.filter((number) => parents.some(({ ssn }) => ssn === number))

  function goOn(numbers: string[]) {
    update({ referentSsns: numbers })
    navigation.navigate('AddChildBeneficiaryProactiveCareConsent')
  }

  return (
    <AddBeneficiaryWrapper
      emoji="🪪"
      title={t(`${TEXTS}.title`, { firstName })}
      subtitle={parents.length ? t(`${TEXTS}.subtitle`, { firstName }) : undefined}
      footer={
        <>
          <Button disabled={parents.length > 0 && ticked.length === 0} onPress={() => goOn(ticked)}>
            {t('onboarding:addBeneficiary.continue')}
          </Button>
          {/* That of a parent whose number we don't have, or who isn't on the contract. */}
          {parents.length > 0 && (
            <Button variant="secondary" onPress={() => goOn([])}>
              {t(`${TEXTS}.otherCard`)}
            </Button>
          )}
        </>
      }
    >
      {parents.map(({ ssn, name }) => (
        <Checkbox
          key={ssn}
          label={name ?? ''}
          subLabel={formatString(ssn, SSN_FORMAT)}
          checked={ticked.includes(ssn)}
          onChange={(checked) =>
            update({ referentSsns: checked ? [...ticked, ssn] : ticked.filter((other) => other !== ssn) })
          }
        />
      ))}
      <Text color="grey800">
        {parents.length ? t(`${TEXTS}.otherCardHint`, { firstName }) : t(`${TEXTS}.noNumber`)}
      </Text>
    </AddBeneficiaryWrapper>
  )
}
