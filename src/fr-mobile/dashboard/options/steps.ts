/** Whether the mandate is for a new option, or for another account that pays the member's own. */
export const IbanAction = { Add: 0, Modify: 1 } as const
export type IbanAction = (typeof IbanAction)[keyof typeof IbanAction]

/** What the steps from the account to the signature hand on. */
export interface OptionToPay {
  selectedOptionNumber: number
  action: IbanAction
  /** The first day of the option. */
  startDate: string
  /** The account that is signed for. */
  iban?: string
}

export const getAddedOption = ({ action, selectedOptionNumber }: OptionToPay) =>
  action === IbanAction.Add ? selectedOptionNumber : undefined
