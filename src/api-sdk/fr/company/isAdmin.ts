type Identified = { id?: number | null }

interface Facts {
  user?: object | null
  company?: Identified | null
  adminedCompanies?: readonly Identified[] | null
}

/** Whether the user administers that company or, without one, any company. */
export const isAdmin = ({ user, company, adminedCompanies }: Facts) =>
  Boolean(user && adminedCompanies?.some(({ id }) => !company?.id || id === company.id))
