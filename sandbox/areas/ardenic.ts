/*
 * Serves the current Ardenic offer from the sandbox's world, where all accounts share it, and a
 * fixed average price range.
 */
import type { FastifyInstance } from 'fastify';
import type { ArdenicOffer } from '../../src/services/ardenic';
import type { Sandbox } from '../sandbox';
import { DAY, utcText } from '../times';

/**
 * A function, so that the expiry is counted from the moment when a world is created.
 */
export const ardenicWorld = () => ({
  /** Current offer of Ardenic, the sibling marketplace for move-out cleanings. */
  ardenicOffer: {
    cityStateOnly: 'Coral Gables, Florida',
    expires: utcText(Date.now() + 2 * DAY),
    distance: 3.6,
    isDistanceInMiles: true,
    bedrooms: 3,
    bathrooms: 2,
    size: 1640,
    latitude: 25.7215,
    longitude: -80.2684,
  } as ArdenicOffer | null,
});

export function ardenic(fastify: FastifyInstance, sandbox: Sandbox) {
  fastify.get('/api/3.0/cleaner/marketplace-offers-ardenic', () => {
    const { ardenicOffer } = sandbox.world;
    // Without an offer, the answer has no `data` at all instead of a null.
    return ardenicOffer ? { data: ardenicOffer } : {};
  });
  fastify.get('/api/3.0/ardenic/get-average-price-range', () => ({ data: { lowerAverage: 28, upperAverage: 42 } }));
}
