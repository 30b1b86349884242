import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import type { Sandbox } from '../state';
import type { Cart } from './cart';

declare module 'fastify' {
  interface FastifyRequest {
    cart?: Cart;
  }
}

interface CartCall {
  Params: { id?: string };
  Querystring: { cartId?: string };
}

export const refuse = (reply: FastifyReply, codes: readonly string[], status = 400) =>
  reply.code(status).send({ errors: codes.map((type) => ({ type })) });

/** Answers the calls of a domain for carts that are still to be paid only. */
export function onlyOpenCarts(app: FastifyInstance, sandbox: Sandbox): void {
  app.decorateRequest('cart', undefined);
  app.addHook<CartCall>('preHandler', async (request, reply) => {
    const cart = sandbox.state.carts.find(request.params.id ?? request.query.cartId);
    if (!cart) {
      return refuse(reply, ['UNKNOWN_CART'], 404);
    }
    if (sandbox.state.orders.findAttempt(cart.id)) {
      return refuse(reply, ['CART_ALREADY_PAID'], 409);
    }
    request.cart = cart;
  });
}

/** The cart that a call is about. */
export function cartOf({ cart }: Pick<FastifyRequest, 'cart'>): Cart {
  if (!cart) {
    throw new Error('This call is answered for open carts only');
  }
  return cart;
}
