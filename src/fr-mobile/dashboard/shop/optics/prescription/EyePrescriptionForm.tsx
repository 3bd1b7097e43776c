/*
 * Lays out the number fields for one eye and binds them to the form that the caller owns, so it
 * holds no values itself. The eye's name is the prefix of each field name, which lets one
 * component serve both eyes. Each field passes its own formatter and says whether decimals and a
 * minus may be typed.
 */
import { BaseText, HeadingNext, HStack, VStack } from '@/design-system'
import type { Form } from '@/shared/common-mobile/forms/useForm'
import { useT } from '../../../../typed'
import { NumberInput } from './NumberInput'
import { formatCurveValue, formatCylinderAxisValue, formatCylinderValue, formatSphereValue } from './numbers'
import type { TypedPrescription } from './typedPrescription'

const TEXTS = 'eyewear:checkout.prescriptionChecker'

interface Props {
  title: string
  /**
   * Joined with a suffix to make the form's key: rightEye and Sphere give rightEyeSphere. These
   * two words must therefore match the field names of TypedPrescription.
   */
  eye: 'rightEye' | 'leftEye'
  form: Form<TypedPrescription>
  /** What lies on the eye itself also has a curve. */
  hasCurve?: boolean
}

/** What a prescription says of one eye. */
export function EyePrescriptionForm({ title, eye, form, hasCurve }: Props) {
  const t = useT()
  // Both eyes have the same fields, and a phone doesn't read the group's name.
  const named = (label: string) => ({ label, 'aria-label': `${title}, ${label}` })
  // The label from named is spread after form.text, so it wins over a label from there. The axis
  // allows neither decimals nor a minus, which gives it the plain number pad; the curve takes
  // decimals but no sign.
  return (
    <VStack gap="$px16" role="group" aria-label={title}>
      <HeadingNext level="h2" size="sm">
        {title}
      </HeadingNext>
      <NumberInput
        {...form.text(`${eye}Sphere`)}
        {...named(t(`${TEXTS}.sphere`))}
        placeholder={t(`${TEXTS}.spherePlaceholder`)}
        helpText={t(`${TEXTS}.sphereHelp`)}
        formatter={formatSphereValue}
        withDecimals
        withNegativeSign
      />
      <VStack gap="$px8">
        <HStack gap="$px12">
          <NumberInput
            {...form.text(`${eye}Cylinder`)}
            style={{ flex: 1 }}
            {...named(t(`${TEXTS}.cylinder`))}
            placeholder={t(`${TEXTS}.cylinderPlaceholder`)}
            formatter={formatCylinderValue}
            withDecimals
            withNegativeSign
          />
          <NumberInput
            {...form.text(`${eye}CylinderAxis`)}
            style={{ flex: 1 }}
            {...named(t(`${TEXTS}.cylinderAxis`))}
            placeholder={t(`${TEXTS}.cylinderAxisPlaceholder`)}
            formatter={formatCylinderAxisValue}
          />
        </HStack>
        <BaseText size="size14" color="grey600">
          {t(`${TEXTS}.cylinderHelp`)}
        </BaseText>
      </VStack>
      {hasCurve && (
        <NumberInput
          {...form.text(`${eye}Curve`)}
          {...named(t(`${TEXTS}.curve`))}
          placeholder={t(`${TEXTS}.curvePlaceholder`)}
          helpText={t(`${TEXTS}.curveHelp`)}
          formatter={formatCurveValue}
          withDecimals
        />
      )}
    </VStack>
  )
}
