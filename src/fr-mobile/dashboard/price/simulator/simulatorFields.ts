import type { PricingInputField, Simulation } from '@/api-sdk/fr/insurance/healthPricing'
import { readCents } from '@/foundation/money'
import { BeneficiarySpecFactory, PricingInputInternalStateFactory } from '../../../pricing/beneficiarySpecs'

/** What stands in the form, from top to bottom. */
export interface SimulatorFields {
  monthlySalary: string
  primaryAge: string
  retirementYear: string
  /** Empty for the base alone. */
  optionName: string
  hasPartner: boolean
  /** Kept while there is no partner. */
  partnerAge: string
  /** One for each range of ages. */
  childrenCounts: number[]
  isAlsaceMoselle: boolean
}

/** Who is priced, and the salary where the price depends on it. */
export type SimulationParameters = Pick<Simulation, 'beneficiaries' | 'monthlySalaryInCents'>

const readSituation = (inputs: PricingInputField[]) =>
  PricingInputInternalStateFactory.buildPricingInputInternalState(inputs, 'simulation')

/** The member's present situation, as far as the server knows it. */
export function getInitialFields(inputs: PricingInputField[]): SimulatorFields {
  const now = readSituation(inputs)
  const text = (value: number | null) => (value ? String(value) : '')
  return {
    monthlySalary: text(now.monthlySalaryInCents && now.monthlySalaryInCents / 100),
    primaryAge: text(now.primaryAge),
    retirementYear: text(now.retirementYear),
    optionName: now.optionName ?? '',
    hasPartner: now.partnerAge !== null,
    partnerAge: text(now.partnerAge),
    childrenCounts: now.childrenAge.map(({ count }) => count),
    isAlsaceMoselle: now.isAlsaceMoselle,
  }
}

/** An age that isn't asked for is the usual one. */
export function processData(fields: SimulatorFields, inputs: PricingInputField[]): SimulationParameters {
  const present = readSituation(inputs)
  const simulated = {
    ...present,
    optionName: fields.optionName,
    isAlsaceMoselle: fields.isAlsaceMoselle,
    primaryAge: Number(fields.primaryAge),
    partnerAge: Number(fields.partnerAge),
    childrenAge: present.childrenAge.map((range, index) => ({
      ...range,
      count: fields.childrenCounts[index] ?? 0,
    })),
  }
  return {
    beneficiaries: BeneficiarySpecFactory.buildFamily(simulated, fields.hasPartner),
    monthlySalaryInCents: readCents(fields.monthlySalary) || undefined,
  }
}
