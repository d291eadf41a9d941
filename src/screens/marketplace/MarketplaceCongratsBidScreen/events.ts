export const Events = {
  Step1: { pageView: 'First Bid Step 1 - Page view', clickOnNext: 'First Bid Step 1 - click on Next: Customer connection' },
  Step2: {
    pageView: 'First Bid Step 2 - Page view',
    clickOnMoreOffers: 'First Bid Step 2 - click on Review more offers',
    clickOnGotIt: 'First Bid Step 2 - click on Got it!',
  },
  SinglePage: {
    pageView: 'Bid Sent reinforcement - Page view',
    clickOnMoreOffers: 'Bid Sent reinforcement - click on Review more offers',
    clickOnGotIt: 'Bid Sent reinforcement - click on Got it!',
    seeMyProfile: 'Bid Sent reinforcement - click on See my profile',
  },
};
