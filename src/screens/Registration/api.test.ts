import { invitations, residents } from '../../../local-platform'
import { enterHome } from '../../utils/testHome'
import { validateInvitationToken } from './api'

test('an invitation that says nothing readable is a failed read, not one without a password to choose', async () => {
  const platform = await enterHome(residents.david)
  const read = () => validateInvitationToken(invitations.password)
  expect(await read()).toMatchObject({ requirements: ['password'] })
  for (const change of [{ requirements: {} }, { email: {} }]) {
    platform.addFault({ on: 'GET /v1/invitations/*', times: 1, change })
    await expect(read()).rejects.toThrow('cannot be read')
  }
  platform.addFault({ on: 'GET /v1/invitations/*', change: { requirements: null } })
  expect(await read()).toMatchObject({ requirements: [] })
})
