const irene = { member: 6105 }

export const samples = {
  Benefits: irene,
  BenefitFood: irene,
  BenefitTransport: irene,
  BenefitNursery: irene,
  NurseryInstallmentPlan: { ...irene, params: { installmentPlanId: 6801 } },
  BenefitDravo: irene,
  BenefitSalary: { ...irene, params: { benefitType: 'food' } },
  BenefitAllowance: { ...irene, params: { benefitType: 'food' } },
}
