import type { Property, Unit, UnitFeatures } from '../sections/units'
import type { Invitation, Resident } from '../sections/users'
import { newSecret } from '../oneTimeCode'
import { invitations, residents, units } from './accounts'
import { pushPreferences } from './pushPreferences'

type Account = Pick<Resident, 'id' | 'email' | 'password' | 'first_name' | 'last_name' | 'unit_ids'> & Partial<Resident>

export const createResident = (account: Account): Resident => ({
  uuid: `5b0e2c9a-4f1d-4c7e-9a31-${String(account.id).padStart(12, '0')}`,
  mobile_phone: '',
  user_needs_to_accept_tos: false,
  two_factor: { enabled: false, secret: newSecret(), recovery_codes: [] },
  preferences: { intercom_communication_type: 'video', push_preferences: pushPreferences() },
  ...account,
})

const property: Property = {
  id: 31,
  marketing_name: 'Juniper Court',
  organization: { id: 7, uuid: 'c1a7f0de-2b64-4e0b-8d53-6f0e9b1c7a20' },
  has_intercom: true,
  iot_wifi_enabled: true,
  parking_enabled: true,
  rent_pay_enabled: true,
  rent_pay_url: 'https://rent.example.com',
  integrations: { entrata_enabled: false },
  resident_security: true,
  store_url: 'https://store.example.com',
}

const allOn: UnitFeatures = {
  amenities_enabled: true,
  packages_enabled: true,
  service_requests_enabled: true,
  broadcast_messages_enabled: true,
  energystar_enabled: true,
  energystar_email_enabled: false,
  livly_enabled: false,
  in_app_provisioning_enabled: true,
  intercom_chat_enabled: true,
  resident_support_tickets_enabled: true,
  resident_support_nudges_enabled: true,
  custom_branding_config: null,
}

const allOff: UnitFeatures = {
  amenities_enabled: false,
  packages_enabled: false,
  service_requests_enabled: false,
  broadcast_messages_enabled: false,
  energystar_enabled: false,
  energystar_email_enabled: false,
  livly_enabled: false,
  in_app_provisioning_enabled: false,
  intercom_chat_enabled: false,
  resident_support_tickets_enabled: false,
  resident_support_nudges_enabled: false,
  custom_branding_config: null,
}

const createUnit = (id: number, unit: Partial<Unit>): Unit => ({
  id,
  marketing_name: `Apartment ${id}`,
  property,
  features: { ...allOn },
  detail: {
    ring_enabled: false,
    temperature_scale: 'fahrenheit',
    street_address_1: '1400 Juniper Street',
    city: 'Austin',
    state: 'TX',
    zip: '78701',
  },
  health: { devices: [] },
  preferences: new Map(),
  ...unit,
})

export function seedApartment(): { residents: Resident[]; units: Unit[]; invitations: Invitation[] } {
  const { ana, ben, chloe, david, emma } = residents
  const { secret, recovery_codes, ...chloesAccount } = chloe
  return {
    residents: [
      createResident({ ...ana, mobile_phone: '+15125550101', unit_ids: Object.values(units) }),
      createResident({ ...ben, mobile_phone: '+15125550102', unit_ids: [units.everything] }),
      createResident({
        ...chloesAccount,
        unit_ids: [units.everything],
        two_factor: { enabled: true, secret, recovery_codes: [...recovery_codes] },
      }),
      createResident({ ...david, unit_ids: [units.everything], user_needs_to_accept_tos: true }),
      createResident({ ...emma, unit_ids: [] }),
    ],
    units: [
      createUnit(units.everything, {}),
      createUnit(units.devices, {}),
      createUnit(units.plain, { features: { ...allOff } }),
    ],
    invitations: [
      {
        token: invitations.password,
        email: 'grace@example.com',
        requirements: ['password'],
        unit_id: units.everything,
      },
      {
        token: invitations.zip,
        email: 'henry@example.com',
        requirements: ['password', 'zip_code'],
        unit_id: units.everything,
      },
      { token: invitations.returning, email: ben.email, requirements: [], unit_id: units.everything },
    ],
  }
}
