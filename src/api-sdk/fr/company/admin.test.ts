import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { runServices } from '@test/services'
import { waitFor } from '@testing-library/react-native'
import { useAdminedCompanyQueries, useAdminedCompanyQuery } from './adminedCompanies'

const server = withLocalServer()

runServices(server, 134, {
  useAdminedCompanyQuery: [() => useAdminedCompanyQuery(801)],
  useAdminedCompanyQueries: [() => useAdminedCompanyQueries([801, 802])],
})

test('only its administrators may read a company', async () => {
  const { result } = renderApiHook(server, () => useAdminedCompanyQuery(801), { as: 101 })
  await waitFor(() => expect(result.current.error).toMatchObject({ status: 403 }))
})
