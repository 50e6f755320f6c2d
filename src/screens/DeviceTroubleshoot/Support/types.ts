/** What the platform answers to a new ticket. The id is also that of its conversation in the support chat. */
export interface TicketReply {
  ticket?: { id?: number | string }
}

export interface UnfinishedTicket {
  deviceId: number
  reply: TicketReply
}

/** How the resident would like to hear from support. */
export interface SupportTicketContact {
  preferredContactMethod: 'email'
  email: string
  phone: string
}
