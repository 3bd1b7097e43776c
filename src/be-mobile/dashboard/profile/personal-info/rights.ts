import type { DependentType } from '@/api-sdk/be/records/family'
import { mayEditPerson } from '@/shared/common-mobile/personal-info/rights'

/** The name of anybody but the holder of the policy needs a further right. */
export function editRights(viewer: DependentType, viewed: DependentType, dependentManagement: boolean) {
  const mayEdit = mayEditPerson(viewer, viewed)
  return { mayEdit, mayEditName: mayEdit && (viewed === 'primary' || dependentManagement) }
}
