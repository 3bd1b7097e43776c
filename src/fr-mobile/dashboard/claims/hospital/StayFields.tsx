import { SelectInput, TextInput } from '@/design-system'
import { PeriodFields } from '../period/PeriodFields'
import { useT } from '../../../typed'
import { CARE_TYPES, isFaxValid, type TypedStay } from './stay'

interface Props {
  stay: TypedStay
  onChange(stay: TypedStay): void
  showsProblems: boolean
}

export function StayFields({ stay, onChange, showsProblems }: Props) {
  const t = useT()
  const change = (fields: Partial<TypedStay>) => onChange({ ...stay, ...fields })
  const field = (name: 'establishment' | 'fax' | 'careType', isValid: unknown) => ({
    label: t(`app:hospitalPecRequest.${name}.label`),
    error: showsProblems && !isValid ? t(`app:hospitalPecRequest.${name}.error`) : undefined,
  })
  return (
    <>
      <TextInput
        {...field('establishment', stay.establishment.trim())}
        value={stay.establishment}
        autoCapitalize="words"
        autoCorrect={false}
        onChange={(establishment) => change({ establishment })}
      />
      <TextInput
        {...field('fax', isFaxValid(stay.fax))}
        value={stay.fax}
        keyboardType="phone-pad"
        autoComplete="off"
        onChange={(fax) => change({ fax })}
      />
      <SelectInput
        {...field('careType', stay.careType)}
        placeholder={t('app:hospitalPecRequest.careType.placeholder')}
        items={CARE_TYPES.map((value) => ({ value, label: t(`app:hospitalPecRequest.careType.${value}`) }))}
        value={stay.careType}
        onChange={(careType) => change({ careType })}
      />
      <PeriodFields
        period={stay}
        onChange={change}
        startLabel={t('app:hospitalPecRequest.arrival')}
        endLabel={t('app:hospitalPecRequest.departure')}
        endHelp={t('app:hospitalPecRequest.departureHelp')}
        showsProblems={showsProblems}
      />
    </>
  )
}
