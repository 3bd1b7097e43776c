// What companies have subscribed to, now, before and next: only sales pages ask for it.
import { query, search, url, type Id } from '../../core'
import { SubscriptionType } from '../enums/subscriptions'

/** What happens on the timeline of a period. */
export const TimelineEventType = {
  Signature: 'SIGNATURE',
  ScheduledEmployeeCommunication: 'SCHEDULED_EMPLOYEE_COMMUNICATION',
  SentEmployeeCommunication: 'SENT_EMPLOYEE_COMMUNICATION',
  NoEmployeeCommunication: 'NO_EMPLOYEE_COMMUNICATION',
  PeriodActivation: 'PERIOD_ACTIVATION',
  PeriodActivated: 'ACTIVATED',
  RenewalTacitSignature: 'RENEWAL_TACIT_SIGNATURE',
  RenewalTacitlySigned: 'RENEWAL_TACITLY_SIGNED',
  RenewalManuallySigned: 'RENEWAL_MANUALLY_SIGNED',
  RenewalScheduledEmployeeCommunication: 'RENEWAL_SCHEDULED_EMPLOYEE_COMMUNICATION',
  RenewalCanUpdateNoEmployeeCommunication: 'RENEWAL_CAN_UPDATE_NO_EMPLOYEE_COMMUNICATION',
} as const
export type TimelineEventType = (typeof TimelineEventType)[keyof typeof TimelineEventType]

/** The employer's share for each person. The server writes it as a text. */
interface Participation<Rate> {
  primary: Rate
  partner: Rate
  children: Rate
}

type HealthPeriod<Rate> = { participationPerBeneficiary?: Participation<Rate> | null } | null | undefined

interface HealthSubscription<Rate> {
  subscriptionType: typeof SubscriptionType.Health
  ongoingPeriod?: HealthPeriod<Rate>
  nextPeriod?: HealthPeriod<Rate>
  nextPeriods?: HealthPeriod<Rate>[]
  previousPeriods?: HealthPeriod<Rate>[]
}

interface OtherSubscription {
  subscriptionType: Exclude<SubscriptionType, typeof SubscriptionType.Health>
}

type Subscription<Rate = number> = HealthSubscription<Rate> | OtherSubscription

const isOf =
  <Type extends SubscriptionType>(type: Type) =>
  <One extends { subscriptionType: SubscriptionType }>(
    subscription: One,
  ): subscription is One & { subscriptionType: Type } =>
    subscription.subscriptionType === type
export const isHealthSubscription = isOf(SubscriptionType.Health)
export const isPrevoyanceSubscription = isOf(SubscriptionType.Prevoyance)
export const isMindSubscription = isOf(SubscriptionType.Mind)

export const isParticipationRateTheSameForAllBeneficiaries = ({
  primary,
  partner,
  children,
}: Participation<number>) => primary === partner && partner === children

export const isPrevoyanceSubscriptionPeriodSummary = (period: object) =>
  'bundleVersion' in period && 'rates' in period

export function convertParticipationPerBeneficiaryFromStringToNumber(
  period: HealthPeriod<string>,
): HealthPeriod<number> {
  const { participationPerBeneficiary: rates, ...others } = period ?? {}
  if (!rates) return period as HealthPeriod<number>
  const { primary, partner, children } = rates
  return {
    ...others,
    participationPerBeneficiary: {
      primary: Number(primary),
      partner: Number(partner),
      children: Number(children),
    },
  }
}

function withNumbers(subscription: Subscription<string>): Subscription {
  if (!isHealthSubscription(subscription)) return subscription
  const { ongoingPeriod, nextPeriod, nextPeriods, previousPeriods } = subscription
  return {
    ...subscription,
    ongoingPeriod: convertParticipationPerBeneficiaryFromStringToNumber(ongoingPeriod),
    nextPeriod: convertParticipationPerBeneficiaryFromStringToNumber(nextPeriod),
    nextPeriods: nextPeriods?.map(convertParticipationPerBeneficiaryFromStringToNumber),
    previousPeriods: previousPeriods?.map(convertParticipationPerBeneficiaryFromStringToNumber),
  }
}
const allWithNumbers = (subscriptions: Subscription<string>[]) => subscriptions.map(withNumbers)

interface Companies {
  companyIds: readonly Id[]
  token?: string
}

const useSubscriptions = query(({ companyIds, token }: Companies) => ({
  key: ['companySubscriptions', companyIds],
  get: search(url<Subscription<string>[]>`/subscriptions`, { company_ids: companyIds.join(), token }),
  shape: [{ subscriptionType: 'string' }],
  ready: companyIds.length > 0,
  saved: false,
}))

export const useSubscriptionsByCompanyQuery = (companies: Companies) =>
  useSubscriptions(companies, { select: allWithNumbers })
