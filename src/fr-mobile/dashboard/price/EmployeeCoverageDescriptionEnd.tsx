import { useT, type FrT } from '../../typed'

interface Props {
  /** Whom the company's share extends to. */
  coverPartner: boolean
  coverChildren: boolean
  /** Their price is zero. */
  partnerFree: boolean
  childFree: boolean
  userHasOption?: boolean
  planHasOption: boolean
  planFullDisplayName: string
}

const END = 'app:employeeCoverageDescriptionEnd'

function tellEnd(props: Props, t: FrT) {
  const { coverPartner, coverChildren, partnerFree, childFree, userHasOption } = props
  const planDescription = props.planHasOption
    ? undefined
    : t(`${END}.planDescription`, { planName: props.planFullDisplayName })

  if (coverPartner && coverChildren && !partnerFree && !childFree)
    return t(`${END}.paidFamily`, { planDescription })
  if (coverPartner && coverChildren && partnerFree && childFree)
    return t.rich(`${END}.freeFamily`, {}, { planDescription })
  if (coverPartner && !partnerFree && !childFree) return t(`${END}.paidPartner`, { planDescription })
  if (coverChildren && !childFree) return t(`${END}.paidChildren`, { planDescription })
  if (coverChildren)
    return t.rich(`${END}.freeChildren.${userHasOption === false ? 'withoutOption' : 'withOption'}`)
  if (partnerFree || childFree) return '.'
  return t(`${END}.default`, { planDescription: planDescription ? ` ${planDescription}` : '' })
}

/** Ends a sentence about the cover of an employee: for whom else the company pays, and the plan that has no options. */
export const EmployeeCoverageDescriptionEnd = (props: Props) => tellEnd(props, useT())
