import { url, type Api, type Id } from '../core'

/** Gives the address of a local file. `dependentId` is the id of the person's enrolment, not of their user. */
export const getAssurPharmaBarCode = (api: Api, { userId, dependentId }: { userId: Id; dependentId: Id }) =>
  api.fileDownload(
    url`/users/${userId}/dependents/${dependentId}/assur_pharma_barcode`,
    { queryParams: { width: 800, height: 200 } },
    'BarCode.png',
  )
