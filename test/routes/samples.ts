import type { AnyFeature, RoutesOf } from '@/shared/common-mobile/app/feature'

/** Asks the local server, as the sample's member. */
export type Get = <Answer>(path: string) => Promise<Answer>
type Params<Wanted> = Wanted | ((get: Get) => Promise<Wanted>)

export interface Sample {
  params?: Params<object>
  member?: number
}

type Needy<Routes> = { [Name in keyof Routes]: undefined extends Routes[Name] ? never : Name }[keyof Routes]

/** A country's samples: every route that can't open without parameters has one. */
export type Samples<Routes> = Record<Needy<Routes>, Sample>

type ParamsOf<Routes> = { [Name in keyof Routes]?: Params<Routes[Name]> }

/**
 * How the test of every route opens those of one feature. `member` opens them all, `memberOf` single ones;
 * without either, the country's usual member does.
 */
export function sampleRoutes<
  Feature extends AnyFeature,
  Name extends keyof RoutesOf<[Feature]> & string = never,
>(
  feature: Feature,
  params: Record<Name, unknown> & NoInfer<ParamsOf<RoutesOf<[Feature]>>>,
  { member, memberOf }: { member?: number; memberOf?: NoInfer<Partial<Record<Name, number>>> } = {},
) {
  const names = Object.keys(feature.routes ?? {}) as Name[]
  const samples = names.map((name) => [name, { params: params[name], member: memberOf?.[name] ?? member }])
  return Object.fromEntries(samples) as Record<Name, Sample>
}

/** The first of a list that the server must not have left empty. */
export function first<Item>(list: readonly Item[] | undefined) {
  if (!list?.[0]) throw new Error('The local server no longer has this sample')
  return list[0]
}
