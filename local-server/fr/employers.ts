import type { Company } from '../../src/api-sdk/fr/records/company'
import type { Contract, Plan } from '../../src/api-sdk/fr/records/contract'

/** What a policy runs on. */
export interface Cover {
  contract: Contract
  plan: Plan
}

export interface Employer extends Cover {
  company: Company
}

/** The nth company has the id 800 + n, the contract 500 + n and the plan 600 + n. */
function employer(
  n: number,
  name: string,
  colour: string,
  emojiCode: string,
  primaryPrice: number,
  paysForChildren: boolean,
  numberOfOptions: number,
): Employer {
  const shortName = colour.toLowerCase()
  const bundleVersion = String(11 + n)
  return {
    company: { id: 800 + n, name, displayName: name },
    contract: {
      id: 500 + n,
      contracteeType: 'company',
      status: 'active',
      startDate: '2020-01-01',
      endDate: null,
      isActive: true,
      isStarted: true,
      isEnded: false,
      isCancelled: false,
      currentPlanId: 600 + n,
      currentBundleVersion: bundleVersion,
      currentParticipation: 60,
      baseParticipation: 60,
      currentParticipationPerBeneficiary: {
        primary: '60.00',
        partner: '0.00',
        children: paysForChildren ? '60.00' : '0.00',
      },
      currentCoverPartner: false,
      currentCoverChildren: paysForChildren,
      hasAlsaceMoselle: false,
      priceRules: {
        primaryPrice,
        partnerPrice: 5400,
        childPrice: 2600,
        familyPrice: 0,
        nthChildrenFree: 3,
        ageBracket: 'all',
      },
      hasUnpaidInvoices: false,
    },
    plan: {
      id: 600 + n,
      name: `kivo_${shortName}`,
      shortName,
      displayName: `Kivo ${colour}`,
      fullDisplayName: `Kivo ${colour} ${new Date().getFullYear()}`,
      bundleVersion,
      product: 'company',
      segment: '',
      numberOfOptions,
      isIsoleFamillePricing: false,
      nthChildrenFree: 3,
      minPrice: primaryPrice,
      emojiCode,
    },
  }
}

export const createEmployers = () => ({
  lumen: employer(1, 'Atelier Lumen', 'Vert', '🌿', 6200, true, 2),
  caravelle: employer(2, 'Studio Caravelle', 'Bleu', '🐳', 7400, false, 1),
})

/** A freelancer's contract: one person pays for everything, by age. */
export const createOwnContract = ({ contract, plan }: Employer, id = 561): Cover => ({
  contract: {
    ...contract,
    id,
    contracteeType: 'individual',
    startDate: '2022-01-01',
    currentPlanId: 661,
    currentBundleVersion: 'I8',
    currentParticipation: null,
    baseParticipation: null,
    currentParticipationPerBeneficiary: null,
    currentCoverChildren: false,
    priceRules: {
      primaryPrice: 7900,
      partnerPrice: 0,
      childPrice: 3500,
      familyPrice: 0,
      nthChildrenFree: 3,
      ageBracket: 'all',
    },
    paymentMethod: 'sepa_debit',
  },
  plan: {
    ...plan,
    id: 661,
    name: 'kivo_solo',
    shortName: 'solo',
    displayName: 'Kivo Solo',
    fullDisplayName: `Kivo Solo ${new Date().getFullYear()}`,
    bundleVersion: 'I8',
    product: 'indiv',
    segment: 'individual_freelancer',
    numberOfOptions: 0,
    minPrice: 7900,
    emojiCode: '🧳',
  },
})
