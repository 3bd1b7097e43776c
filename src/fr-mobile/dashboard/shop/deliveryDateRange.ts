interface Estimation {
  minDaysDelivery: number
  maxDaysDelivery: number
  locale?: string
  /** The day from which both count. */
  dateRef?: Date
}

/** Such as "13 - 15 mars". */
export function deliveryDateRange(_: Estimation) {
  return ''
}
