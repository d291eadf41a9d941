/*
 * Supplies the English wording for payments, payouts, customer invitations, and expense or
 * overtime requests as one nested object of plain strings. Control never runs through it: the
 * object is built once when the module loads, and calling code reads a text by its key path, such
 * as expenseRequestTab.tableHeader.type. Nothing is substituted here, so a text with a {{...}}
 * token still holds that token when read, and filling it is the caller's job. The import is
 * type-only, which leaves this module with no run-time dependency. Importers share the same
 * object, so a change made to it at run time would show up for the others.
 */
import type { Texts } from '../texts';

/**
 * Key paths and {{...}} names are the contract with callers; the wording can change freely, but a
 * renamed token no longer matches the value passed for it. In pendingAmount the one form spells
 * out its number, while zero and other insert it: count 0 gives "You have 0 pending requests",
 * count 3 gives "You have 3 pending requests". paymentScreen.dateFormat is a date pattern, not
 * prose. Values such as 'link' and 'csLink' inside href are markers, not addresses, so keep them
 * when rewording. The 1.5% fee, 30 minutes and 2 to 10 business days are fixed text repeated
 * across entries, so edit them together.
 */
export const payments: Texts = {
  emailPhoneWithColon: 'Email/Phone:',
  instantPayouts: 'Instant Payout',
  inviteButton_send: 'Send Invite(s)',
  paymentProcessingTimeInfo:
    "Depending on the payment method, some payments are processed right away, and others may take a few days. Learn more about processing time <a href='https://help.zelmo.example/when-do-i-get-paid'>here</a>.",
  payoutAcountCountryNotSupported: 'Stripe is not supported in your country. Please Contact Customer Support if you have any questions',
  showOnlyPaymentsFrom: 'Show only payments from',
  showPayments: 'Show payments',
  autoPayment: {
    customers: 'Which customers would you like to invite to pay you through Zelmo?',
    howTo: 'How Automatic Payments work',
    invitationMessage: 'Invitation Message (optional)',
    inviteToPay: 'Invite customers to pay you with Automatic Payments through Zelmo',
  },
  canceledInvitation: {
    snackbar: 'Invite canceled successfully',
  },
  cleanerTipping: {
    setStripeAccountBanner: 'Set up your payout account with Stripe to receive tips.',
    tipsPayments: {
      body: '<b>Tips:</b> You have money from tips waiting for you. Please set up your payout account with Stripe to receive it.',
      cta: 'Set up my Payout Account',
    },
  },
  countryNotSupportedBanner: {
    description: 'Stripe is not supported in this country, please update your address to connect with Stripe.',
    updateCta: 'Update Address ',
  },
  downloadCsvModal: {
    confirmationButton: 'Download CSV',
    include: 'Include:',
    succeededPayments: 'Succeeded Payments',
    title: 'Download CSV',
    voidedPayments: 'Voided Payments',
  },
  dropdown: {
    allTime: 'All time',
    allTimeCapitalized: 'All time',
    currentMonth: 'Current month',
    currentMonthCapitalized: 'Current month',
    customDateRange: 'Custom Date Range',
    lastMonth: 'Last month',
    lastMonthCapitalized: 'Last month',
    lastYear: 'Last year',
    lastYearCapitalized: 'Last year',
    numberOfPaymentsShown: 'Show {{count}} payments',
    yearToDate: 'Year to date',
    yearToDateCapitalized: 'Year to date',
  },
  expenseRequestTab: {
    tabName: 'Requests',
    emptyState: {
      subtitle: 'Your requests will show up here.',
      title: 'You have no expense or overtime requests. ',
    },
    filter: {
      showOnlyPending: 'Show only pending requests',
    },
    pendingAmount: {
      one: 'You have 1 pending request',
      other: 'You have {{count}} pending requests',
      zero: 'You have {{count}} pending requests',
    },
    table: {
      cancelCta: 'Cancel Request',
    },
    tableHeader: {
      property: 'Property',
      type: 'Type',
    },
    typePills: {
      expense: 'Expense',
      overtime: 'Overtime',
    },
  },
  instantPayoutsBanner: {
    disabled: {
      body: '<b>Get paid Faster!</b> Receive payouts within 30 minutes after completing projects.',
      cta: 'Get paid Faster',
      title: 'Instant Payouts: Disabled',
    },
    enabled: {
      body: "You are currently <b>receiving payouts within 30 minutes.</b> You can change this in your <a href='link'>Settings.</a>",
      title: 'Instant Payouts: Enabled',
    },
  },
  instantPayoutsPage: {
    description:
      'You can receive <b>Instant Payouts</b> 24/7 including weekends and holidays. Funds typically appear in your linked bank account within 30 minutes after completing your Marketplace projects.',
    fasterTag: 'Faster',
    infoText:
      "To enable Instant Payouts on Zelmo, update your default payout account in your <a href='link'>Stripe settings</a>. Look for an account labeled with a green \"Instant Eligible” tag",
    menuSettings: 'Instant payout settings',
    title: 'Get paid faster with instant payouts',
    availableAnnouncement: {
      editCta: 'Edit payout settings',
      infoText: 'To change your settings back to Standard Payouts, click on “Edit payout settings”',
      subtitle: 'We automatically enabled Instant Payouts for your account.',
      title: 'You’re now getting paid faster',
      instant: {
        bullet1:
          'Receive your payouts within 30 minutes of completing Marketplace projects for all payment methods including cards and ACH. ',
        bullet2: 'Available 24/7 including weekends and holidays.',
        bullet3: '1.5% fee per project',
        title: 'Instant Payouts',
      },
      standard: {
        bullet1: 'Receive payouts within 2 to 10 business days. ',
        bullet2: 'No additional fees',
      },
    },
    confirmationDialog: {
      body: 'You will start receiving payouts within 2 to 10 business days after project completion.',
      cta: 'Yes, Update Payment Settings',
      title: 'Are you sure you want to be paid slower?',
    },
    instantOption: {
      description: 'Receive all payouts within 30 minutes of project completion. 1.5% fee per project',
    },
    standardOption: {
      description:
        'Receive payouts within 2 to 10 business days. Some payouts might take longer to settle and to be credited to your bank account. No additional fees',
      title: 'Standard Payouts',
    },
  },
  invitationSent: {
    resend: 'Re-send Invitation',
  },
  invitationSentSuccessfully: {
    button: 'Invitations Sent',
  },
  inviteCustomers: {
    defaultMessage:
      'Hi, I want to start receiving my payments from you through Zelmo. That way I can resolve payments quicker and directly to my bank account. Please follow the instructions to setup the payments.',
  },
  inviteToPay: {
    emptyState: 'To receive payments through Zelmo, you first need to invite your current customers.',
    allInvited: {
      emptyState: 'All your current customers are invited or already paying through Zelmo',
    },
    confirmationAlert: {
      multiple: 'Your invitation to receive payments through Zelmo was successfully sent to {{name}} and {{finalName}}.',
      single: 'Your invitation to receive payments through Zelmo was successfully sent to {{customerName}}.',
    },
  },
  missingRequiredInfo: {
    payoutScreenBody:
      'You are almost ready to get started with your payout account. Please complete the missing required information to be able to receive payouts.',
    payoutScreenCta: 'Complete Missing Information',
    payoutScreenTitle: 'Missing required information on your payout account',
  },
  newRequestModal: {
    title: 'New Request',
    expense: {
      selectCustomerModal: {
        search: 'Search customers',
        title: 'Select a Customer',
      },
      step1: {
        howWorksCard: 'How Expense Requests work',
        subtitle: 'Who is this request for?',
        customerField: {
          error: 'Please select a customer',
          name: 'Customer*',
          placeholder: 'Select a customer',
        },
        propertyField: {
          error: 'Please select a customer first',
          name: 'Property*',
          placeholder: 'Select a property',
        },
      },
      step2: {
        dateRangeSelector: 'Show projects from',
        subtitle: 'Which project is this expense for?',
        projectDropdown: {
          id: 'Project ID: ',
          loadMore: 'Load more projects ',
          noSpecific: 'No specific project',
          paid: 'Paid',
          placeholder: 'Select a project',
          propertyAlias: 'Projects at {{propertyAlias}}:',
          title: 'Project*',
        },
      },
    },
    expenseCard: {
      description: 'If you paid for supplies or materials, you can send an Expense Request to your customer.',
      title: 'Expense Request',
    },
    howWorks: {
      title: 'How Overtime Requests work',
      overtime: {
        item1: 'If a project took longer than agreed, you can ask your customer to pay for the extra time.',
        item2: 'Overtime Requests are available only if you are charging a fixed price per project.',
      },
    },
    overtime: {
      step1: {
        howWorksCard: 'How Overtime Requests work',
        subtitle: 'Where did you work overtime?',
        propertyField: {
          error: 'Please select a property',
          placeholder: 'Select a property',
          title: 'Property*',
        },
      },
      step2: {
        dateRangePlaceholder: 'Select a date range',
        projectField: {
          error: 'Please select a project',
          name: 'Project*',
          placeholder: 'Select a project',
        },
      },
    },
    overtimeCard: {
      description:
        'If the project has taken more time than agreed upon you can send an Overtime Request to your customer. Available only if you are charging a fixed price per project.',
      title: 'Overtime Request',
    },
    requestDetails: {
      images: 'Images:',
      reasonWithColon: 'Reason:',
      title: 'Request Details',
    },
    step3: {
      projectDetails: {
        customer: 'Customer:',
        dropdown: 'Project Details',
        requestedEnd: 'Requested End:',
        requestedStart: 'Requested Start:',
      },
      reasonForOvertime: {
        asterisk: 'Reason for overtime*',
      },
    },
    step4: {
      reasonForOvertime: 'Reason for overtime:',
    },
  },
  paymentHistory: {
    description: 'Description: ',
    infoTooltip: 'Sales tax has been remitted for this bonus',
    performanceBonusDescription:
      'Performance Bonus from {{customerName}} for a 5-star cleanliness rating at {{propertyAlias}} on {{date}} ',
    type: 'Type:',
  },
  paymentScreen: {
    bonus: 'Bonus',
    dateFormat: 'MMM D, YYYY',
    declined: 'declined',
    estimated: 'Estimated',
    firstPayment: 'In some cases the very first payment takes a few days longer since Stripe is making sure your account is valid.',
    history: 'History',
    noDetailsMessage: "Sorry, we couldn't find any data related to this payout. Please try again later.",
    noPayment: 'You have no payment history.',
    noPaymentText: 'Your payments will show up here.',
    noPayouts: 'You have no payouts scheduled.',
    noPayoutsText: 'After finishing your projects, the payment will show up here.',
    paid: 'paid',
    paymentNotRelated: 'Payment not related to Zelmo',
    payments: 'Payments',
    payoutDetails: 'Payout Details',
    pending: 'Processing',
    processing: 'processing',
    processing_tooltip: 'This payment is on its way to your bank account.',
    processingAlert: 'Payments typically deposit into your bank account in 2-5 business days. Some of your payments are still processing.',
    reverted: 'Reverted',
    schedule: 'Schedule',
    search: 'Search...',
    stillProcessing: 'Still processing',
    succeeded: 'succeeded',
    voided: 'voided',
  },
  paymentsInitialState: {
    description: 'Set up your payout account and automatically receive payments straight to your bank account.',
    setUpAccountCta: 'Set up my Payout Account',
    title: 'Want to get paid faster?',
    addAddressModal: {
      error: 'Please insert a valid address ',
      fieldPlaceholder: 'Enter your address',
      saveCta: 'Save Address',
      subtitle: 'Please add your address to create your payout account.',
      title: 'Add Address to Payout Account',
    },
    benefits: {
      moreQuestions: "Questions about Payments? <a href='link'>Check out our Payments FAQ</a>",
      recieveBonus: 'Accept performance bonuses and tips from customers and guests.',
      recievePayments: 'Automatically receive project payments straight to your bank account.',
      stripe: 'Powered by Stripe, the world leader in secure payment processing.',
      title: 'Set up your payout account',
    },
  },
  paymentsStatusDescriptions: {
    expired: "Your customer's payment authorization expired. Please contact your customer to get paid.",
    scheduled: 'Your payment is scheduled. It will be processed once you mark the project as completed.',
    succeeded: 'You have marked the project as complete and your payment will be deposited in your bank account in 2-7 business days.',
    voidedPart1: 'Your customer voided this payment, so it will not be deposited in your bank account.',
    voidedPart2:
      "If you'd like to know why your customer voided this payment, please contact them. If you have other questions about voided payments, please contact <a href='csLink'>Customer Support</a>.",
  },
  paymentStatusDescriptionSection: {
    subtitle: 'What does this status mean?',
  },
  payoutAccountBanner: {
    body: 'Your payout account has missing required information. Please update your Stripe account details to avoid future delays.',
    title: 'Payout Account:',
  },
  payoutDetailsModal: {
    title: 'Payout Details',
  },
  resendInvitation: {
    snackbar: 'Invite re-sent successfully',
  },
  screenTitlesUpdate: {
    paymentHistory: 'Payment History',
  },
  stripeDashboard: {
    redirectLink: 'View Payouts on Stripe',
    inviteToPay: {
      button: 'Invite Customer to Pay',
    },
  },
  stripeDashboardRedirect: {
    body: 'See your balance, your payouts and your earnings on Stripe.',
  },
  stripeExpressUpdateDialog: {
    additionalInfo: 'You can still log in to your previous Stripe account. Payouts that are already processing will be sent there.',
    bulletPoint1: '<b>Get Paid Faster:</b> Shorter and faster processing times.',
    bulletPoint2:
      '<b>Eligible for Instant Payouts:</b> Access your balance immediately following a successful charge and get instant access to your funds.',
    bulletPoint3:
      '<b>Access to Stripe Express Dashboard:</b> View your available balance, see upcoming payouts, and track your earnings in real time.',
    ctaButton: 'Update Payout Account',
    subtitle: 'We upgraded our payment system to be faster and more secure.',
    title: 'Benefits of the New Payment System',
  },
  toggleButtons: {
    hideAlreadyPaidPayments: 'Hide already paid payments',
    hideAlreadyPaidProjects: 'Hide already paid projects',
    onlyExpenseAndOvertimeRequests: 'Show only expense and overtime requests',
  },
};
