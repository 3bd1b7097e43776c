import type { DependentType } from '@/api-sdk/be/records/family'

/** The holder of the policy edits everybody, and a partner their own record. A name needs a further right. */
export function editRights(viewer: DependentType, viewed: DependentType, dependentManagement: boolean) {
  const mayEdit = viewer === 'primary' || (viewer === 'partner' && viewed === 'partner')
  return { mayEdit, mayEditName: mayEdit && (viewed === 'primary' || dependentManagement) }
}
